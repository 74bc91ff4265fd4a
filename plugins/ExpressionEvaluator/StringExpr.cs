namespace ExpressionEvaluator;

public sealed class StringExpr(string value) : Expr
{
    public string value { get; } = value;

    public override object? Eval(IAttributeContext ctx) => value;
}
