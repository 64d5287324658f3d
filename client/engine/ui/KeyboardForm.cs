namespace Tessary.Client.Engine.Ui;

/// <summary>
/// Lets the player fill in the input fields below its node with the keyboard. The first empty field is selected at the start.
/// Enter selects the first field that is still empty, or presses the <c>submit</c> button if no field is empty. Does nothing
/// while something covers that button.
/// </summary>
public sealed class KeyboardForm : Component
{
    [Wired] private readonly Button submit = null!;

    private List<InputField> fields = [];
    private InputState input = null!;
    private bool wantsCaret;

    private bool IsOnTop => submit.IsActiveAndEnabled && UIRaycastCheckHelper.IsCloseButtonOnTop(submit);

    protected override void OnWake()
    {
        input = Stage.Get<InputState>();
        fields = Node.GetAllInChildren<InputField>();
        foreach (var field in fields)
            field.Submitted += _ => Submit();
    }

    protected override void OnEnable() => wantsCaret = fields.Count > 0;

    protected override void OnUpdate()
    {
        if (wantsCaret && IsOnTop)
        {
            wantsCaret = false;
            FirstEmptyField()?.Select();
        }
        else if (input.WasPressed(Key.Enter) && IsOnTop)
        {
            Submit();
        }
        else if (input.WasPressed(Key.Tab) && fields.Count > 0 && !fields.Exists(static field => field.IsSelected) && IsOnTop)
        {
            fields[0].Select();
        }
    }

    private InputField? FirstEmptyField() => fields.Find(static field => field is { IsActiveAndEnabled: true, Text: "" });

    private void Submit()
    {
        input.Consume(Key.Enter);
        if (FirstEmptyField() is { } empty)
            empty.Select();
        else if (UIRaycastCheckHelper.IsButtonInteractableAndOnTop(submit))
            submit.Click();
    }
}
