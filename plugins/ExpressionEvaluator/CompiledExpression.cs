namespace ExpressionEvaluator;

/// <summary>An expression that was read once and can be evaluated often.</summary>
public sealed class CompiledExpression(Expr root, string expressionString)
{
    public string ExpressionString { get; } = expressionString;

    public object? Evaluate(IAttributeContext ctx) => root.Eval(ctx);
}
