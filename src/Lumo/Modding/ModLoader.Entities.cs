/*
 * Builds a mod's entities, counters, shapes, armors and armor slots from its metas, and completes
 * its buffs. All but the buffs are new definitions that this code adds to the mod. Buffs go the
 * other way: the mod's own definitions are walked and a meta is sought for each, so they must be
 * there before.
 */
namespace Lumo.Modding;

// Entities and what they wear.
public sealed partial class ModLoader
{
    private void LoadEntityMetas(Mod mod)
    {
        foreach (var meta in res.GetModEntityMetas(mod.Namespace))
        {
            var entity = new MetaEntityDefinition(meta.Type, mod.Namespace, meta.ID);
            entity.SetProperty(LogicEntityProps.NAME, meta.Name);
            entity.SetProperty(LogicEntityProps.DEATH_MESSAGE, meta.DeathMessage);
            entity.SetProperty(LogicEntityProps.TOOLTIP, meta.Tooltip);
            entity.SetProperty(LogicEntityProps.UNLOCK, meta.Unlock);
            // Comes after the properties above, so a value in meta.Properties for one of the same
            // keys is written last.
            SetProperties(entity, meta.Properties);
            foreach (var behaviour in meta.Behaviours)
                entity.AddBehaviourID(behaviour);
            mod.AddDefinition(entity);
            // After the properties, which decide its cost.
            AddBlueprint(mod, entity);
        }
    }

    private void LoadEntityCounterMetas(Mod mod)
    {
        foreach (var meta in res.GetModEntityCounterMetas(mod.Namespace))
            mod.AddDefinition(new EntityCounterDefinition(mod.Namespace, meta.ID, meta.Name));
    }

    private void LoadEntityShapes(Mod mod)
    {
        foreach (var meta in res.GetModShapeMetas(mod.Namespace))
            mod.AddDefinition(new ShapeDefinition(mod.Namespace, meta.ID) { Armors = meta.Armors });
    }

    private void LoadArmorMetas(Mod mod)
    {
        foreach (var meta in res.GetModArmorMetas(mod.Namespace))
        {
            var armor = new MetaArmorDefinition(mod.Namespace, meta.ID, meta.ColliderConstructors);
            armor.SetArmorType(meta.Type);
            armor.SetIgnored(meta.Ignored);
            SetProperties(armor, meta.Properties);
            foreach (var behaviour in meta.Behaviours)
                armor.AddBehaviourID(behaviour);
            mod.AddDefinition(armor);
        }
    }

    private void LoadArmorSlotMetas(Mod mod)
    {
        // Slots are identified by Name, where the other metas here give an ID.
        foreach (var meta in res.GetModArmorSlotMetas(mod.Namespace))
            mod.AddDefinition(new ArmorSlotDefinition(mod.Namespace, meta.Name, meta.Anchor) { HPBarColor = meta.HPBarColor, HPBarIcon = meta.HPBarIcon });
    }

    private void LoadBuffMetas(Mod mod)
    {
        // Walks the definitions, not the metas, so a buff without a meta is noticed, while a meta
        // without a buff isn't.
        foreach (var buff in mod.GetAllBuffDefinitions())
        {
            if (res.GetBuffMeta(buff.GetID()) is not { } meta)
            {
                // The buff stays in the mod and just keeps the polarity and level it has.
                Log.LogWarning($"Could not find the buff meta for buff definition {buff}!");
                continue;
            }
            buff.SetProperty(EngineBuffProps.POLARITY, meta.Polarity);
            buff.SetProperty(EngineBuffProps.BUFF_LEVEL, meta.Level);
        }
    }
}
