namespace Lumo.Modding;

// What is met outside of levels.
public sealed partial class ModLoader
{
    private void LoadMapElementMetas(Mod mod)
    {
        foreach (var meta in res.GetModMapElementMetas(mod.Namespace))
        {
            var element = new DefaultMapElement(mod.Namespace, meta.id);
            element.SetUnlockConditions(meta.unlockConditions);
            SetProperties(element, meta.properties);
            foreach (var behaviour in meta.behaviours)
                element.AddBehaviourID(behaviour);
            mod.AddDefinition(element);
        }
    }

    private void LoadCommandProperties(Mod mod)
    {
        foreach (var meta in res.GetModCommandMetas(mod.Namespace))
        {
            if (mod.GetCommandDefinition(new NamespaceID(mod.Namespace, meta.ID)) is not { } command)
                continue;
            command.SetProperty(LogicCommandProps.DESCRIPTION, meta.Description);
            command.SetProperty(LogicCommandProps.MUST_IN_LEVEL, meta.InLevel);
            command.SetProperty(LogicCommandProps.VARIANTS, meta.Variants);
        }
    }
}
