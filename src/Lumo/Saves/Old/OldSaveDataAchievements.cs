using Lumo.NBT;

namespace Lumo.Saves.Old;

/// <summary>One bit for each achievement.</summary>
public sealed record OldSaveDataAchievements(byte[] earned)
{
    public byte version { get; }

    public static OldSaveDataAchievements FromNBT(NBTData data) => new(NBTHelper.LoadByteArray(data, "earned") ?? []);
}
