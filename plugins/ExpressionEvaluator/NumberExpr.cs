namespace ExpressionEvaluator;

public sealed class NumberExpr(double value) : Expr
{
    public double value { get; } = value;

    public override object? Eval(IAttributeContext ctx) => value;
}
