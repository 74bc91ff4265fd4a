/*
 * Brings map elements, commands, notes and option widgets together with what the resource manager
 * read about them. Map elements are made here from their metas alone, so LoadMapElementMetas
 * belongs to the first half of Load, while the other three methods only set properties on
 * definitions that the mod already holds and run in the second half. Commands are walked from meta
 * to definition, notes and option widgets from definition to meta.
 */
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
            // The meta's bare ID is joined with the mod's namespace to find the command. A meta
            // that matches none is passed over without a log line, as no command is made from it.
            if (mod.GetCommandDefinition(new NamespaceID(mod.Namespace, meta.ID)) is not { } command)
                continue;
            command.SetProperty(LogicCommandProps.DESCRIPTION, meta.Description);
            command.SetProperty(LogicCommandProps.MUST_IN_LEVEL, meta.InLevel);
            command.SetProperty(LogicCommandProps.VARIANTS, meta.Variants);
        }
    }

    private void LoadNoteProperties(Mod mod)
    {
        foreach (var note in mod.GetAllNoteDefinitions())
        {
            // A note without a meta is skipped silently and keeps the properties it had.
            if (res.GetNoteMeta(note.GetID()) is not { } meta)
                continue;
            note.SetProperty(LogicNoteProps.CAN_FLIP, meta.canFlip);
            note.SetProperty(LogicNoteProps.NOTE_BACKGROUND, meta.background);
            note.SetProperty(LogicNoteProps.NOTE_SPRITE, meta.sprite);
            note.SetProperty(LogicNoteProps.FLIP_NOTE_SPRITE, meta.flipSprite);
            note.SetProperty(LogicNoteProps.START_TALK, meta.startTalk);
        }
    }

    private void LoadOptionWidgetProperties(Mod mod)
    {
        foreach (var widget in mod.GetAllOptionWidgetDefinitions())
        {
            if (res.GetOptionWidgetMeta(widget.GetID()) is not { } meta)
            {
                // Unlike with notes, a missing meta is logged here, and the loop goes on with the
                // next widget.
                Log.LogWarning($"Could not find option widget meta for OptionWidgetDefinition {widget}.");
                continue;
            }
            widget.SetProperty(LogicOptionWidgetProps.CATEGORY_ID, meta.Category);
            widget.SetProperty(LogicOptionWidgetProps.TOOLTIP, meta.Tooltip);
            widget.SetProperty(LogicOptionWidgetProps.LABEL, meta.Label);
            widget.SetProperty(LogicOptionWidgetProps.ORDER, meta.Order);
            widget.SetProperty(LogicOptionWidgetProps.SLIDER_MIN_VALUE, meta.SliderMinValue);
            widget.SetProperty(LogicOptionWidgetProps.SLIDER_MAX_VALUE, meta.SliderMaxValue);
            widget.SetProperty(LogicOptionWidgetProps.SLIDER_WHOLE_NUMBERS, meta.SliderWholeNumber);
        }
    }
}
