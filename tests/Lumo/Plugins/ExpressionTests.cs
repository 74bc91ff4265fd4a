using ExpressionEvaluator;

namespace Lumo.Tests.Plugins;

public class ExpressionTests
{
    [Theory]
    [InlineData("1 + 2 * 3", 7)]
    [InlineData("(1 + 2) * 3", 9)]
    [InlineData("10 - 2 - 3", 5)]
    [InlineData("8 / 2 / 2", 2)]
    [InlineData("5 / (3 - 3)", 0)]
    [InlineData(".5 * 4", 2)]
    [InlineData("1 2", 1)]
    [InlineData("nobody + 1", 1)]
    [InlineData("\"2\" + \"3", 5)]
    [InlineData("sum(1, sum(), (2 + 3) * 2) - 1", 10)]
    public void Expressions_are_worked_out_from_left_to_right(string text, double expected) =>
        Assert.Equal(expected, ExpressionEngine.Compile(text).Evaluate(new Sums()));

    [Theory]
    [InlineData("-1", "Unexpected token")]
    [InlineData("", "Unexpected token")]
    [InlineData("1 $", "Unexpected char: $")]
    [InlineData("(1", "Missing )")]
    [InlineData("sum(1 2)", "Missing )")]
    [InlineData("sum(1,)", "Unexpected token")]
    [InlineData("1.2.3", "1.2.3")]
    public void A_mistake_is_named(string text, string message) =>
        Assert.Contains(message, Assert.Throws<FormatException>(() => ExpressionEngine.Compile(text)).Message);

    private sealed class Sums : IAttributeContext
    {
        public object? EvaluateVariable(string name) => null;
        public object? EvaluateFunction(string name, object?[] args) => name == "sum" ? args.Sum(Convert.ToDouble) : null;
    }
}
