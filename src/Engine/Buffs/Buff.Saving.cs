namespace Lumo.Engine.Buffs;

public partial class Buff
{
    public SerializableBuff ToSerializable() => new()
    {
        id = ID,
        definitionID = Definition.GetID(),
        propertyDict = propertyDict.ToSerializable(),
        auras = [.. auras.GetAll().Select(aura => aura.ToSerializable())],
    };

    /// <summary>Puts a saved buff back on its target, where it was on already: no hooks run. Null when its definition is missing.</summary>
    public static Buff? CreateFromSerializable(SerializableBuff seri, LevelEngine level, IBuffTarget target)
    {
        if (level.Content.GetBuffDefinition(seri.definitionID) is not { } definition)
        {
            Log.LogException(new MissingDefinitionException($"Trying to deserialize a buff with missing definition {seri.definitionID}."));
            return null;
        }
        var buff = new Buff(level, definition, seri.id) { Target = target };
        buff.propertyDict.LoadFromSerializable(seri.propertyDict);
        return buff;
    }

    /// <summary>The second pass, when all buffs that its auras gave are there.</summary>
    public void LoadFromSerializable(SerializableBuff seri) => auras.LoadFromSerializable(Level, seri.auras);
}
