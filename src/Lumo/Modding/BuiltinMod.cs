namespace Lumo.Modding;

/// <summary>Brings the game's own content: subscribe <see cref="Register"/> to <see cref="ModManager.OnRegisterMods"/> before the start.</summary>
public static class BuiltinMod
{
    public static void Register(IModManager manager)
    {
        var mod = new VanillaMod();
        new ModLoader(manager.Main).Load(mod, typeof(VanillaMod).Assembly, typeof(LogicMain).Assembly);
        mod.Init(manager.Main.Game);
        manager.RegisterMod(mod);
    }
}
