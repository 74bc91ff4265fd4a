namespace Lumo.Logic.Options;

/// <summary>The types that options can have.</summary>
public enum OptionItemType
{
    Boolean = 0,
    Int = 1,
    Float = 2,
    String = 3,
    ID = 4,
}
