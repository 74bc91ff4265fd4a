namespace ExpressionEvaluator;

/// <summary>A node of a parsed expression.</summary>
public abstract class Expr
{
    public abstract object? Eval(IAttributeContext ctx);
}
