namespace Lumo.Options.Dialogs;

public sealed class OptionContextMainmenu : OptionContext, IOptionContextMainmenu;
