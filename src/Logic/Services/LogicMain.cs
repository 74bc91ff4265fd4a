namespace Lumo.Logic.Services;

public static class LogicMain
{
    public const string VALUE_PERCENT = "{0}%";

    /// <summary>A share as a translated percentage: 0.5 reads "50%".</summary>
    public static string GetFloatPercentageText(float value) =>
        Global.Localization.GetText(VALUE_PERCENT, (int)MathF.Round(value * 100f, MidpointRounding.ToEven));
}
