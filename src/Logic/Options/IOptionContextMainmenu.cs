namespace Lumo.Logic.Options;

/// <summary>The dialog was opened on the main menu.</summary>
public interface IOptionContextMainmenu : IOptionContext;
