namespace Lumo.Logic.Tests;
public class SmokeTests { [Fact] public void Runs() => Assert.True(true); }
