using System.Globalization;

namespace ExpressionEvaluator;

/// <summary>Cuts an expression into its pieces, one a call.</summary>
public sealed class Tokenizer(string text)
{
    private int position;

    public Token Next()
    {
        ReadWhile(char.IsWhiteSpace);
        if (position >= text.Length)
            return new Token(TokenType.End);
        var next = text[position];
        if (char.IsDigit(next) || next == '.')
            return new Token(TokenType.Number, Number: double.Parse(ReadWhile(c => char.IsDigit(c) || c == '.'), CultureInfo.InvariantCulture));
        if (next == '"')
            return new Token(TokenType.String, ReadString());
        if (char.IsLetter(next) || next == '_')
            return new Token(TokenType.Identifier, ReadWhile(c => char.IsLetterOrDigit(c) || c == '_'));
        position++;
        return new Token(next switch
        {
            '(' => TokenType.LParen,
            ')' => TokenType.RParen,
            '*' => TokenType.Mul,
            '+' => TokenType.Plus,
            ',' => TokenType.Comma,
            '-' => TokenType.Minus,
            '/' => TokenType.Div,
            _ => throw new FormatException($"Unexpected char: {next}"),
        });
    }

    /// <summary>Up to the next quote, or to the end where there is none.</summary>
    private string ReadString()
    {
        position++;
        var content = ReadWhile(c => c != '"');
        position = Math.Min(position + 1, text.Length);
        return content;
    }

    private string ReadWhile(Func<char, bool> belongs)
    {
        var start = position;
        while (position < text.Length && belongs(text[position]))
            position++;
        return text[start..position];
    }
}
