namespace ExpressionEvaluator;

/// <summary>Reads each expression once. For one thread.</summary>
public static class ExpressionEngine
{
    private static readonly Parser parser = new();
    private static readonly Dictionary<string, CompiledExpression> cache = [];

    public static CompiledExpression Compile(string expr)
    {
        if (cache.TryGetValue(expr, out var compiled))
            return compiled;
        compiled = new CompiledExpression(parser.Parse(expr), expr);
        cache.Add(expr, compiled);
        return compiled;
    }
}
