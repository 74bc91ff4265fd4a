namespace ExpressionEvaluator;

public sealed class VarExpr(string name) : Expr
{
    public string name { get; } = name;

    public override object? Eval(IAttributeContext ctx) => ctx.EvaluateVariable(name);
}
