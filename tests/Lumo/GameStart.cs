using System.Runtime.CompilerServices;
using Lumo.Tests.Saves;

namespace Lumo.Tests;

internal static class GameStart
{
    [ModuleInitializer]
    internal static void Run()
    {
        GameSetup.Start(GameSetup.NAMESPACE);
        SaveManager.RegisterClasses();
        SavedModels.RegisterClasses();
        BusyGame.RunIfAsked();
    }
}
