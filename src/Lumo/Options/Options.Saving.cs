namespace Lumo.Options;

public sealed partial class Options
{
    public SerializableOptionsV1 ToSerializable()
    {
        return new()
        {
            keyBindings = keyBindings.ToSerializable(),
            boolOptions = Save(boolOptions, value => value),
            intOptions = Save(intOptions, value => value),
            floatOptions = Save(floatOptions, value => value),
            stringOptions = Save(stringOptions, value => value),
            idOptions = Save(idOptions, value => value?.ToString()),
        };

        static Dictionary<string, TSaved> Save<T, TSaved>(Dictionary<NamespaceID, T> values, Func<T, TSaved> save) =>
            values.ToDictionary(option => option.Key.ToString(), option => save(option.Value));
    }

    /// <summary>Throws at the first name that is none; what came before is loaded then.</summary>
    public void LoadFromSerializableV1(SerializableOptionsV1? seri)
    {
        if (seri is null)
            return;
        if (seri.keyBindings is not null)
            keyBindings.LoadFromSerializable(seri.keyBindings);
        Load(seri.boolOptions, SetOptionBool);
        Load(seri.intOptions, SetOptionInt);
        Load(seri.floatOptions, SetOptionFloat);
        Load(seri.stringOptions, SetOptionString);
        Load(seri.idOptions, (id, value) => SetOptionID(id, value is null ? null : NamespaceID.ParseStrict(value)));

        static void Load<T>(Dictionary<string, T>? values, Action<NamespaceID, T> set)
        {
            foreach (var (id, value) in values ?? [])
                set(NamespaceID.ParseStrict(id), value);
        }
    }

    public void LoadFromSerializableV0(SerializableOptions? seri)
    {
        if (seri is null)
            return;
        if (seri.keyBindings is not null)
            keyBindings.LoadFromSerializable(seri.keyBindings);
        if (seri.hpBar is not null)
        {
            var hpBar = new HPBarOptions();
            hpBar.LoadFromSerializable(seri.hpBar);
            SetOptionBool(LogicOptionItemID.hpBarEnabled, hpBar.enabled);
            SetOptionBool(LogicOptionItemID.hpBarAutoHide, hpBar.autoHide);
            SetOptionInt(LogicOptionItemID.hpBarAmountMode, hpBar.amountMode);
            SetOptionFloat(LogicOptionItemID.hpBarHoverDisplayRange, hpBar.hoverDisplayRange);
        }
        SetOptionBool(LogicOptionItemID.skipTalks, seri.skipAllTalks);
        SetOptionBool(LogicOptionItemID.showSponsorNames, seri.showSponsorNames);
        SetOptionBool(LogicOptionItemID.blueprintWarnings, !seri.blueprintWarningsDisabled);
        SetOptionInt(LogicOptionItemID.commandBlockMode, seri.commandBlockMode);
        SetOptionInt(LogicOptionItemID.fpsMode, seri.fpsMode);
        SetOptionBool(LogicOptionItemID.showHotkeys, seri.showHotkeyIndicators);
        SetOptionBool(LogicOptionItemID.hdrLighting, !seri.hdrLightingDisabled);
        SetOptionBool(LogicOptionItemID.heightIndicator, seri.heightIndicatorEnabled);
    }
}
