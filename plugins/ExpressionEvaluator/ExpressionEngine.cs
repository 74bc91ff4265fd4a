using System.Collections.Concurrent;

namespace ExpressionEvaluator;

/// <summary>Reads each expression once.</summary>
public static class ExpressionEngine
{
    private static readonly ConcurrentDictionary<string, CompiledExpression> cache = [];

    public static CompiledExpression Compile(string expr) =>
        cache.GetOrAdd(expr, static expr => new CompiledExpression(new Parser().Parse(expr), expr));
}
