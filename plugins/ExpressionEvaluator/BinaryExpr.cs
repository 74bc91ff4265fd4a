namespace ExpressionEvaluator;

/// <summary>An operator between two numbers. Nothing counts as 0, and so does a division by it.</summary>
public sealed class BinaryExpr(Expr left, TokenType op, Expr right) : Expr
{
    public Expr left { get; } = left;
    public TokenType op { get; } = op;
    public Expr right { get; } = right;

    public override object? Eval(IAttributeContext ctx)
    {
        var a = Convert.ToDouble(left.Eval(ctx));
        var b = Convert.ToDouble(right.Eval(ctx));
        return op switch
        {
            TokenType.Plus => a + b,
            TokenType.Minus => a - b,
            TokenType.Mul => a * b,
            TokenType.Div => b == 0 ? 0 : a / b,
            _ => throw new InvalidOperationException($"{op} is no operator"),
        };
    }
}
