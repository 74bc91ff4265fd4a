using System.Runtime.CompilerServices;
using Lumo.Tests.Saves;

namespace Lumo.Tests;

internal static class GameStart
{
    [ModuleInitializer]
    internal static void Run()
    {
        GameSetup.Start(GameSetup.NAMESPACE, typeof(Mod).Assembly);
        SaveManager.RegisterClasses();
        SavedModels.RegisterClasses();
        BusyGame.RunIfAsked();
    }
}
