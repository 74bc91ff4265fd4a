namespace Lumo.Saves;

/// <summary>How loading the profiles went when the game started.</summary>
public enum SaveDataState
{
    Success = 0,
    /// <summary>At least one could not be read; another one is played.</summary>
    SomeCorrupted = 1,
    /// <summary>None could be read, but there is room for a new one.</summary>
    AllCorrupted = 2,
    /// <summary>None could be read, and all slots are taken.</summary>
    FullCorrupted = 3,
}
