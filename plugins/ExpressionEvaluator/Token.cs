namespace ExpressionEvaluator;

/// <summary>A piece of an expression. Texts and names have a text, numbers a number.</summary>
public readonly record struct Token(TokenType Type, string? Text = null, double Number = 0);
