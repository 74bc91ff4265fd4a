namespace ExpressionEvaluator;

public sealed class FuncExpr(string name, List<Expr> args) : Expr
{
    public string name { get; } = name;
    public List<Expr> args { get; } = args;

    public override object? Eval(IAttributeContext ctx) => ctx.EvaluateFunction(name, [.. args.Select(arg => arg.Eval(ctx))]);
}
