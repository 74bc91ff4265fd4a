using System.Runtime.CompilerServices;
using Lumo.Models;

namespace Lumo.View.Tests;

internal static class ViewTestsStart
{
    [ModuleInitializer]
    internal static void Run()
    {
        SerializeHelper.init("lumo");
        SavedModels.RegisterClasses();
    }
}
