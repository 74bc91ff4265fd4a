namespace Lumo.Logic.Identifiers;

/// <summary>The places on a model where other models can hang.</summary>
public static class LogicModelHelper
{
    public const string ANCHOR_ROOT = "root";
    public const string ANCHOR_ARMOR = "armor";
    public const string ANCHOR_CENTER = "center";
    public const string ANCHOR_HEAD = "head";
}
