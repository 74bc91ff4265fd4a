namespace Lumo.Profiles;

/// <summary>What a name is asked for.</summary>
public enum InputNameType
{
    None = 0,

    /// <summary>The first one, which nobody gets around.</summary>
    Initialize = 1,
    CreateNewUser = 2,
    Rename = 3,
}
