namespace Lumo.View.Almanac;

/// <summary>The almanac's pages. That of contraptions is laid out twice.</summary>
public enum AlmanacPageType
{
    Index = 0,
    ContraptionsStandalone = 1,
    ContraptionsMobile = 2,
    Enemies = 3,
    Artifacts = 4,
    Miscs = 5,
}
