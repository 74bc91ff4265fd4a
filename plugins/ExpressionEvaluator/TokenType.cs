namespace ExpressionEvaluator;

public enum TokenType
{
    Number = 0,
    String = 1,
    Identifier = 2,
    Plus = 3,
    Minus = 4,
    Mul = 5,
    Div = 6,
    LParen = 7,
    RParen = 8,
    Comma = 9,
    End = 10,
}
