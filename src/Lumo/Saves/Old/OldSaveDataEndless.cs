using Lumo.NBT;

namespace Lumo.Saves.Old;

/// <summary>How far a player came in the endless stages.</summary>
public sealed record OldSaveDataEndless(OrderedDictionary<string, OldSaveDataEndless.Record> flags)
{
    public byte version { get; }

    public readonly record struct Record(int current, int max);

    public static OldSaveDataEndless FromNBT(NBTData data)
    {
        var flags = new OrderedDictionary<string, Record>();
        if (data.TryGetValue("flags", out var saved))
        {
            foreach (var name in saved.Keys)
                flags[name] = new Record(NBTHelper.LoadInt(saved[name], "current"), NBTHelper.LoadInt(saved[name], "max"));
        }

        return new OldSaveDataEndless(flags);
    }
}
