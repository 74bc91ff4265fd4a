namespace Lumo.Logic.Services;

public interface IGlobalGUI : IDialogDisplayer;
