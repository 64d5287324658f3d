using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui;

/// <summary>
/// Lets the player fill in the input fields below its node with the keyboard. The first empty field is selected at the start.
/// Enter selects the first field that is still empty, or presses the <c>submit</c> button if no field is empty. The player then
/// stays in the last field, because the text may be refused. Does nothing while something covers the button.
/// </summary>
public sealed class KeyboardForm : Component
{
    [Wired] private readonly Button submit = null!;

    private List<InputField> fields = [];
    private InputField? last;
    private InputState input = null!;
    private int clicks;
    private bool wantsCaret;

    private bool IsOnTop => submit.IsActiveAndEnabled && UIRaycastCheckHelper.IsCloseButtonOnTop(submit);

    // An Enter that was pressed while the window was still appearing was meant for something else.
    private bool IsSeen => Node.GetInParents<AbstractWindowMediator>() is null or { DialogData.FinishedAnimating: true };

    protected override void OnWake()
    {
        input = Stage.Get<InputState>();
        fields = Node.GetAllInChildren<InputField>();
        foreach (var field in fields)
        {
            field.EditEnded += _ => last = field;
            field.Submitted += _ => Submit();
        }
    }

    protected override void OnEnable()
    {
        last = null;
        wantsCaret = fields.Count > 0;
    }

    protected override void OnUpdate()
    {
        // A click with the mouse has taken the caret out of the field.
        if (clicks != submit.ClickCount)
        {
            clicks = submit.ClickCount;
            wantsCaret = fields.Count > 0;
        }

        if (wantsCaret && last is null or { IsActiveAndEnabled: true } && IsOnTop)
        {
            wantsCaret = false;
            if (!fields.Exists(static field => field.IsSelected))
                (last ?? FirstEmptyField())?.Select();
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
        wantsCaret = fields.Count > 0;
        if (FirstEmptyField() is { } empty)
            empty.Select();
        else if (IsSeen && UIRaycastCheckHelper.IsButtonInteractableAndOnTop(submit))
            submit.Click();
    }
}
