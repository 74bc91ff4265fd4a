namespace Lumo.Logic.Callbacks;

/// <summary>Names that switch on the debug features count as special.</summary>
[ModGlobalCallbacks]
public class DebugGlobalCallbacks : IGlobalCallbacks
{
    public void Apply(Mod mod) => mod.AddTrigger(LogicCallbacks.IS_SPECIAL_USER_NAME, IsDebugUserName);

    private static void IsDebugUserName(StringCallbackParams param, CallbackResult result)
    {
        if (Global.Saves.IsDebugUserName(param.text))
            result.SetValue(true);
    }
}
