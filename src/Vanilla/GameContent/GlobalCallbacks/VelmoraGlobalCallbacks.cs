/*
 * Changes three results when the save belongs to a special user name: whether a name counts as
 * special, how many blueprint slots there are and which blueprints come for free. For other names
 * the callbacks leave result and list as they found them.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Players with certain names leave much to chance.</summary>
[ModGlobalCallbacks]
public class VelmoraGlobalCallbacks : VanillaGlobalCallbacks
{
    private const int LOST_SLOTS = 2;

    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LogicCallbacks.IS_SPECIAL_USER_NAME, IsSpecialUserNameCallback);
        mod.AddTrigger(LogicCallbacks.GET_BLUEPRINT_SLOT_COUNT, GetBlueprintSlotCountCallback);
        mod.AddTrigger(LogicCallbacks.GET_INNATE_BLUEPRINTS, GetInnateBlueprintsCallback);
    }

    private void IsSpecialUserNameCallback(StringCallbackParams param, CallbackResult result)
    {
        if (Global.Saves.IsVelmoraUserName(param.text))
            result.SetValue(true);
    }

    private void GetBlueprintSlotCountCallback(EmptyCallbackParams param, CallbackResult result)
    {
        // Subtracts from the count already in the result, so it builds on earlier triggers: 8
        // becomes 6. Nothing here stops it at zero.
        if (Global.Saves.IsVelmora())
            result.SetValue(result.GetValue<int>() - LOST_SLOTS);
    }

    private void GetInnateBlueprintsCallback(LogicCallbacks.GetInnateBlueprintsParams param, CallbackResult result)
    {
        if (Global.Saves.IsVelmora())
            param.list.Add(VanillaContraptionID.velmora);
    }
}
