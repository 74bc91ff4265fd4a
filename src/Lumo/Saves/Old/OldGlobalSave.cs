namespace Lumo.Saves.Old;

/// <summary>Everything that the game before this one has left.</summary>
public sealed record OldGlobalSave(OldUserList userList, OldSaveData?[] saveDatas);
