namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Does something to the level that is played, and nothing without one.</summary>
public abstract class LevelCommand(string nsp, string name) : CommandDefinition(nsp, name)
{
    protected const string SLOT_OUT_OF_RANGE = "蓝图槽位参数{0}超出范围";

    public sealed override void Invoke(string[] parameters)
    {
        if (Global.Level.GetLevel() is { } level)
            Invoke(level, parameters);
    }

    protected abstract void Invoke(LevelEngine level, string[] parameters);

    protected static NamespaceID ParseID(string text) => NamespaceID.Parse(text, Global.BuiltinNamespace);

    /// <summary>A place that the player names by cell or by coordinates, and else the middle of the lawn.</summary>
    protected static Vector3 ParsePosition(LevelEngine level, string[] parameters)
    {
        var (column, lane) = (level.GetMaxColumnCount() / 2, level.GetMaxLaneCount() / 2);
        var (x, z) = (level.GetEntityColumnX(column), level.GetEntityLaneZ(lane));
        switch (parameters[0])
        {
            case "pos":
                var ground = level.GetGroundY(x, z);
                return new Vector3(Read(2, x), Read(3, ground), Read(4, z));
            case "tile":
                (x, z) = (level.GetEntityColumnXFloat(Read(2, column)), level.GetEntityLaneZFloat(Read(3, lane)));
                break;
        }
        return new Vector3(x, level.GetGroundY(x, z), z);

        float Read(int index, float otherwise) => index < parameters.Length ? CommandUtility.ParseOptionalFloat(parameters[index], otherwise) : otherwise;
    }

    /// <summary>Throws for a slot that is not there.</summary>
    protected static int ParseSlot(string text, int count)
    {
        var slot = ParseHelper.ParseInt(text);
        return slot >= 0 && slot < count ? slot : throw Refuse(SLOT_OUT_OF_RANGE, slot);
    }

    /// <summary>What the console shows in red.</summary>
    protected static ArgumentException Refuse(string text, params object?[] args) =>
        new(Global.Localization.GetTextParticular(text, LogicStrings.CONTEXT_COMMAND_OUTPUT, args));
}
