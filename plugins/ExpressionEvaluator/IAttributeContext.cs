namespace ExpressionEvaluator;

/// <summary>What the names in an expression mean. Values are numbers, texts, nothing, or whatever a function answers.</summary>
public interface IAttributeContext
{
    object? EvaluateVariable(string name);
    object? EvaluateFunction(string name, object?[] args);
}
