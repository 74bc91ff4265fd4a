using System.Runtime.CompilerServices;

namespace Lumo.Logic.Tests;

internal static class LogicSetup
{
    [ModuleInitializer]
    internal static void Run()
    {
        GameSetup.Start(GameSetup.NAMESPACE, typeof(Mod).Assembly);
        GameSetup.Start("test", typeof(LogicSetup).Assembly);
        FreshProcess.RunIfAsked();
    }
}
