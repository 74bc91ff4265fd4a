namespace Lumo.Saves;

/// <summary>The player profiles: a fixed number of slots, some of them empty.</summary>
public sealed class UserDataList(int maxCount)
{
    private readonly UserDataItem?[] metas = new UserDataItem?[maxCount];

    public int CurrentUserIndex { get; set; }

    public int GetMaxUserCount() => metas.Length;
    public UserDataItem?[] GetAllUsers() => [.. metas];
    public UserDataItem? Get(int index) => IsSlot(index) ? metas[index] : null;
    public UserDataItem? Create(int index) => IsSlot(index) ? metas[index] = new UserDataItem() : null;

    public bool Delete(int index)
    {
        if (!IsSlot(index))
            return false;
        metas[index] = null;
        return true;
    }

    public SerializableUserDataList ToSerializable() => new()
    {
        currentUserIndex = CurrentUserIndex,
        metas = [.. metas.Select(item => item?.ToSerializable())],
    };

    /// <summary>Throws for a list without any slots.</summary>
    public static UserDataList FromSerializable(SerializableUserDataList seri)
    {
        if (seri.metas is not { Length: > 0 } saved)
            throw MissingSerializeDataException.Property<SerializableUserDataList>("metas");
        var list = new UserDataList(Math.Max(saved.Length, SaveManager.MAX_USER_COUNT))
        {
            CurrentUserIndex = Math.Clamp(seri.currentUserIndex, 0, saved.Length - 1),
        };
        for (var i = 0; i < saved.Length; i++)
            list.metas[i] = saved[i] is { } item ? UserDataItem.FromSerializable(item) : null;
        return list;
    }

    private bool IsSlot(int index) => index >= 0 && index < metas.Length;
}
