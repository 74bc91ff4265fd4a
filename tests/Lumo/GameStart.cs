using System.Runtime.CompilerServices;

namespace Lumo.Tests;

internal static class GameStart
{
    [ModuleInitializer]
    internal static void Run() => Host.GameSetup.Start(Host.GameSetup.NAMESPACE);
}
