namespace Lumo.Vanilla.Properties;

/// <summary>What an area of the base content decides.</summary>
[PropertyRegistryRegion("level")]
public static class VanillaAreaProps
{
    /// <summary>Colour of water splash effects when blood and gore are shown.</summary>
    public static readonly PropertyMeta<Color> WATER_COLOR = new("waterColor");
    /// <summary>Colour of water splash effects when blood and gore are off.</summary>
    public static readonly PropertyMeta<Color> WATER_COLOR_CENSORED = new("waterColorCensored");

    public static Color GetWaterColorNormal(this LevelEngine level) => level.GetProperty(WATER_COLOR);

    public static Color GetWaterColorCensored(this LevelEngine level) => level.GetProperty(WATER_COLOR_CENSORED);

    public static Color GetWaterColor(this LevelEngine level) =>
        Global.Options.HasBloodAndGore() ? level.GetWaterColorNormal() : level.GetWaterColorCensored();
}
