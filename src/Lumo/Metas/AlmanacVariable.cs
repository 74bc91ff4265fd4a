using System.Xml.Linq;
using ExpressionEvaluator;

namespace Lumo.Metas;

/// <summary>A number that the almanac's texts show, worked out from the game's content each time an entry is opened.</summary>
public sealed class AlmanacVariable(string name, int decimalPrecision, CompiledExpression? expression)
{
    public string name { get; } = name;
    /// <summary>At most that many decimals are shown.</summary>
    public int decimalPrecision { get; } = decimalPrecision;
    public CompiledExpression? expression { get; } = expression;

    public static AlmanacVariable? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("name", "The name of an AlmanacVariable is invalid.", out var name))
            return null;
        var precision = node.GetAttributeInt("decimalPrecision") ?? 2;
        try
        {
            return new AlmanacVariable(name, precision, ExpressionEngine.Compile(node.GetInnerText()));
        }
        catch (FormatException error)
        {
            node.Fail(error);
            return null;
        }
    }

    public object? GetVariableValue(AlmanacVariableContext context)
    {
        try
        {
            return expression?.Evaluate(context);
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"Failed to execute almanac variable expression {expression!.ExpressionString}: {error}", error);
        }
    }

    /// <summary>The value as the almanac shows it. What goes wrong is shown too, so that its author finds it.</summary>
    public string GetValueString(AlmanacVariableContext context)
    {
        object? value;
        try
        {
            value = GetVariableValue(context);
        }
        catch (Exception error)
        {
            return $"[ERR: {error.Message}]";
        }
        return TryFormat(value) ?? value?.ToString() ?? string.Empty;
    }

    public override string ToString() => name;

    private string? TryFormat(object? value)
    {
        if (decimalPrecision < 0)
            return null;
        try
        {
            return Convert.ToDouble(value).ToString($"0.{new string('#', decimalPrecision)}");
        }
        catch (Exception error) when (error is FormatException or InvalidCastException or OverflowException)
        {
            return null;
        }
    }
}
