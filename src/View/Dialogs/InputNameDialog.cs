using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>Asks for a name.</summary>
public sealed class InputNameDialog : Dialog
{
    public Label? errorMessage;
    public TextField? inputField;
    public Button? confirmButton;
    public Button? cancelButton;

    /// <summary>Told what was typed, as it was typed.</summary>
    public event Action<string>? OnConfirm;
    public event Action? OnCancel;

    public void SetErrorMessage(string error) => errorMessage!.Text = error;
    public void SetCanCancel(bool canCancel) => cancelButton!.Object.Active = canCancel;
    public void ClearContent() => inputField!.Text = "";

    /// <summary>Stands in the field until the player writes.</summary>
    public void SetHint(string name) => inputField!.Placeholder!.Get<Label>()!.Text = name;

    /// <summary>Lets the player write at once.</summary>
    public void ActivateInputField() => inputField!.Activate();

    protected override void OnCreate()
    {
        confirmButton!.OnClick += () => OnConfirm?.Invoke(inputField!.Text);
        inputField!.OnSubmit += name => OnConfirm?.Invoke(name);
        // What was wrong with a name says nothing about the next.
        inputField.OnValueChanged += _ => SetErrorMessage("");
        inputField.OnCancel += () => OnCancel?.Invoke();
        cancelButton!.OnClick += () => OnCancel?.Invoke();
    }
}
