namespace Tessary.Client.Engine.Ui.Buttons;

public enum ButtonSizeType
{
    Normal,
    Small,
    Mini,
}

public enum ButtonStyleType
{
    Blue,
    Green,
    Orange,
    Red,
    Brown,
    Purple,
}

/// <summary>A coloured button with a text and an optional icon.</summary>
public interface IButtonComponent : ISimpleButtonComponent
{
    void SetStyle(ButtonStyleType styleType);

    void SetText(string? text);

    void SetButtonBehaviour(IButtonBehaviour behaviour);

    void SetIcon(Sprite? icon);
}

/// <summary>The game's standard button; see the template "Widgets/Button".</summary>
public sealed class ButtonComponent : SimpleButtonComponent, IButtonComponent
{
    private const float PressedDrop = 3;

    private static readonly Vector2[] ButtonSizes = [new(480, 132), new(342, 132), new(128, 102)];

    [Wired] private readonly Image styleImageSceneNode = null!;
    [Wired] private readonly Image? iconSceneNode;
    [Wired] private readonly Text textSceneNode = null!;
    [Wired] private readonly Node? face;

    // One sprite for each value of `ButtonStyleType`, in the same order. The sprites are sliced, so they fit buttons of all
    // sizes.
    [Wired] private readonly Sprite[] normalStyles = [], pressedStyles = [];
    [Wired] private readonly Sprite? disabledStyle;

    [Wired]
    public ButtonStyleType StyleType { get; private set; }

    [Wired]
    public ButtonSizeType SizeType { get; private set; }

    [Wired]
    public Sprite? Icon { get; private set; }

    /// <summary>
    /// Whether <see cref="SetSize"/> changes the sizes of the node's <see cref="LayoutElement"/>, if there is one.
    /// </summary>
    public bool UpdateLayoutElement { get; set; } = true;

    public void SetStyle(ButtonStyleType styleType)
    {
        StyleType = styleType;
        UpdateStyle();
        UpdateMeaning();
    }

    public void SetSize(ButtonSizeType sizeType)
    {
        SizeType = sizeType;
        if (!UpdateLayoutElement || Node.Get<LayoutElement>() is not { } layout)
            return;
        layout.MinWidth = layout.PreferredWidth = ButtonSizes[(int)sizeType].X;
        layout.MinHeight = layout.PreferredHeight = ButtonSizes[(int)sizeType].Y;
    }

    public void SetText(string? text)
    {
        if (BuildDefines.IsNewUIAutomationActive && !string.IsNullOrEmpty(text))
            Node.Name = "Button_" + text;
        textSceneNode.Key = null;
        textSceneNode.Text = text ?? "";
        UpdateMeaning();
    }

    public void SetIcon(Sprite? icon)
    {
        Icon = icon;
        iconSceneNode?.Sprite = icon;
        SetIconActive(icon is not null);
    }

    public void SetTextActive(bool active) => textSceneNode.Node.SetActive(active);

    public void SetIconActive(bool active) => iconSceneNode?.Node.SetActive(active);

    public void SetButtonBehaviour(IButtonBehaviour behaviour)
    {
        SetStyle(behaviour.GetStyle());
        SetText(behaviour.GetText());
        SetIcon(behaviour.GetIcon());
        OverwriteOnClickListener(behaviour.OnClick);
        SetButtonActive(behaviour.GetEnabled());
    }

    protected override void OnWake()
    {
        Button.StateChanged += _ => UpdateStyle();
        Button.InteractableChanged += UpdateStyle;
        UpdateStyle();
        SetSize(SizeType);
        SetIcon(Icon);
        base.OnWake();
    }

    // Makes the button ignore clicks for a moment after its style or text has changed.
    private void UpdateMeaning() => Button.Meaning = (StyleType, textSceneNode.Text);

    private void UpdateStyle()
    {
        var pressed = Button.State == ControlState.Pressed;
        face?.AnchoredPosition = new Vector2(0, pressed ? -PressedDrop : 0);
        styleImageSceneNode.Sprite = (Button.Interactable ? null : disabledStyle)
            ?? (pressed ? pressedStyles : normalStyles).ElementAtOrDefault((int)StyleType);
        if (styleImageSceneNode.Sprite is null)
            ErrorTracking.RecordException(
                "StyleNotFoundException", $"The style type {StyleType} of {Node} in {Node.Scene} has no sprite.");
    }
}
