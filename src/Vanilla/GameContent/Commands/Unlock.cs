namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Opens parts of the game, or closes them.</summary>
[AutoCommandDefinition(VanillaCommandNames.unlock)]
public class Unlock(string nsp, string name) : CommandDefinition(nsp, name)
{
    private const string ADDED = "已解锁游戏状态{0}";
    private const string NOT_ADDED = "无法解锁游戏状态{0}：该状态已被解锁";
    private const string REMOVED = "已重新锁定游戏状态{0}";
    private const string NOT_REMOVED = "无法重新锁定游戏状态{0}：该状态未被解锁";
    private const string ALL = "已解锁游戏状态：\n{0}";
    private const string NOT_ALL = "无法解锁所有游戏状态：无游戏状态可解锁";
    private const string NONE = "已重新锁定游戏状态：\n{0}";
    private const string NOT_NONE = "无法重新锁定游戏状态：无游戏状态可重新锁定";

    public override void Invoke(string[] parameters)
    {
        var saves = Global.Saves;
        switch (parameters[0])
        {
            case "add":
                var added = ParseID(parameters[1]);
                Tell(Change(saves.IsUnlocked(added) ? [] : [added], saves.Unlock) ? ADDED : NOT_ADDED, added);
                break;
            case "remove":
                var removed = ParseID(parameters[1]);
                Tell(Change(saves.IsUnlocked(removed) ? [removed] : [], saves.Relock) ? REMOVED : NOT_REMOVED, removed);
                break;
            case "list":
                Print(List(saves.GetAllUnlocks()));
                break;
            case "listlocked":
                Print(List(GetLocked()));
                break;
            case "all":
                var locked = GetLocked();
                Tell(Change(locked, saves.Unlock) ? ALL : NOT_ALL, List(locked));
                break;
            case "none":
                var unlocked = saves.GetAllUnlocks();
                Tell(Change(unlocked, saves.Relock) ? NONE : NOT_NONE, List(unlocked));
                break;
        }
    }

    private static NamespaceID ParseID(string text) => NamespaceID.Parse(text, Global.BuiltinNamespace);
    private static NamespaceID[] GetLocked() => [.. Global.Game.GetAllUnlockConditions().Where(id => !Global.Saves.IsUnlocked(id))];
    private static string List(NamespaceID[] ids) => string.Concat(ids.Select(id => id + "\n"));

    // False when there is nothing to change.
    private static bool Change(NamespaceID[] ids, Action<NamespaceID> change)
    {
        foreach (var id in ids)
            change(id);
        if (ids.Length > 0)
            Global.Saves.SaveToFile();
        return ids.Length > 0;
    }

    private void Tell(string text, object value) => PrintLine(Global.Localization.GetTextParticular(text, LogicStrings.CONTEXT_COMMAND_OUTPUT, value));
}
