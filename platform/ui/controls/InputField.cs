using System.Diagnostics.CodeAnalysis;

namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// A control to type text into, with a selection and the clipboard. A text that is too long for the label's rectangle scrolls
/// inside that rectangle.
/// </summary>
public partial class InputField : Selectable, IPotentialDragHandler, IDragHandler, IScrollHandler
{
    private const float CaretRoom = 2;

    private readonly EditedText edited = new();
    private InputCaret? caret;

    // Whether the user has neither typed nor clicked since the field got the keyboard focus. Updated only by clicks.
    private bool isUntouched;

    // Whether Enter went down in this field. If it went down in another control, its repeats do nothing here.
    private bool hasEnter;

    /// <summary>Raised when <see cref="Text"/> has changed, by the user or by code.</summary>
    public event Action<string>? ValueChanged;

    /// <summary>Raised when the field loses the keyboard focus, for whatever reason.</summary>
    public event Action<string>? EditEnded;

    /// <summary>Raised when the user presses Enter to finish the text, after <see cref="EditEnded"/>.</summary>
    public event Action<string>? Submitted;

    /// <summary>The label that shows the text. If none is set, the field creates a label that fills the whole field.</summary>
    [Wired]
    public Text? Label { get; set; }

    /// <summary>The graphic that is shown while the text is empty.</summary>
    [Wired]
    public Graphic? Placeholder { get; set; }

    /// <summary>
    /// The text in the field. Text that code sets is filtered and shortened like typed text. Null becomes an empty text.
    /// </summary>
    [AllowNull]
    public string Text
    {
        get => edited.Text;
        set => Assign(value ?? "", notify: true);
    }

    public InputKind Kind
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>
    /// The greatest length of the text, in <c>char</c> values. If 0, there is no limit. A text that is already longer is not cut
    /// off.
    /// </summary>
    public int CharacterLimit { get; set; }

    /// <summary>Whether the user can only select and copy the text, but not change it.</summary>
    public bool ReadOnly { get; set; }

    public Color SelectionColor { get; set; } = new(0.25f, 0.5f, 0.9f, 0.35f);

    /// <summary>The index of the character after the caret. Setting this property clears the selection.</summary>
    public int CaretPosition
    {
        get => edited.Caret;
        set
        {
            edited.MoveTo(value);
            Show();
        }
    }

    public string SelectedText => edited.Selection;

    public void SetWithoutNotify(string text) => Assign(text, notify: false);

    /// <summary>Gives the keyboard focus back to the field. The caret and the selection are where the user left them.</summary>
    public void Resume()
    {
        var from = edited.Anchor;
        var to = edited.Caret;
        Select();
        edited.Select(from, to);
        Show();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        var index = IndexAt(pointer);
        Select();
        if (!IsSelected)
            return;
        isUntouched &= SelectedText == Text;
        edited.MoveTo(index);
        if (pointer.ClickCount > 2 || (pointer.ClickCount == 2 && Kind == InputKind.Password))
            edited.Select(0, Text.Length);
        else if (pointer.ClickCount == 2)
            edited.SelectWord();
        Show();
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);

        // The first click into a number selects the whole number, so that typing replaces it. The next click puts the caret
        // between the digits.
        if (isUntouched && Kind == InputKind.Integer && SelectedText == "")
        {
            edited.Select(0, Text.Length);
            Show();
        }

        isUntouched = false;
    }

    public void OnPotentialDrag(PointerEvent pointer) =>
        pointer.UsesDragThreshold = pointer.ClickCount > 1 || Kind == InputKind.Integer;

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsSelected)
            return;
        edited.MoveTo(IndexAt(pointer), selecting: true);
        Show();
    }

    public void OnScroll(PointerEvent pointer)
    {
        if (Kind == InputKind.Paragraphs)
            ScrollTo(Label!.Node.AnchoredPosition - new Vector2(0, pointer.ScrollDelta.Y * 3 * Label.FontSize));
        else
            Handlers.Send<IScrollHandler>(Handlers.Find<IScrollHandler>(Node.Parent), pointer, static (h, p) => h.OnScroll(p));
    }

    /// <summary>Updates the label and scrolls it to the caret.</summary>
    internal void Show()
    {
        if (caret is null)
            return;
        Label!.Wrap = Kind == InputKind.Paragraphs;
        Label.Text = Kind == InputKind.Password ? new string('•', Text.Length) : Text;
        Placeholder?.Enabled = Text.Length == 0;
        caret.RestartBlinking();
        if (!IsSelected)
        {
            Label.Node.AnchoredPosition = Vector2.Zero;
            return;
        }

        var layout = Label.TextLayout;
        var size = Label.Node.Size;
        var x = layout.CaretAt(edited.Caret);
        var line = layout.Lines[layout.LineOf(edited.Caret)];
        var least = new Vector2(-x, line.Top + line.Height - size.Y);
        ScrollTo(Vector2.Min(Vector2.Max(Label.Node.AnchoredPosition, least), new Vector2(size.X - x, line.Top)));
    }

    /// <summary>
    /// Selects the whole text, so that the user can replace it by typing. In a field for paragraphs, puts the caret at the end
    /// instead.
    /// </summary>
    protected internal override void OnSelect()
    {
        isUntouched = true;
        hasEnter = false;
        edited.Select(Kind == InputKind.Paragraphs ? Text.Length : 0, Text.Length);
        Stage.Get<InputState>().TextEntryArea = Node.WorldRect;
        Show();
    }

    protected internal override void OnDeselect()
    {
        Stage.Get<InputState>().TextEntryArea = null;
        Show();
        EditEnded?.Invoke(Text);
    }

    protected override void OnWake()
    {
        Label ??= new Node("label", Node).Add<Text>();
        var label = Label.Node;
        var window = new Node("window", label.Parent) { Placement = label.Placement, SiblingIndex = label.SiblingIndex };
        window.Add(new Mask { Padding = new Edges(-CaretRoom, 0, -CaretRoom, 0) });
        label.SetParent(window);
        label.Placement = Placement.Fill;
        Label.RichText = false;
        Label.BestFit = false;
        Label.Ellipsis = false;
        Label.IsBeingTyped = true;
        caret = label.Add(new InputCaret(this, edited) { RaycastTarget = false });
        if (Node.Get<Graphic>() is null)
            Node.Add<TouchArea>();
        Show();
    }

    private int IndexAt(PointerEvent pointer)
    {
        var point = pointer.PositionIn(Label!.Node);
        var rect = Label.Node.Rect;
        return Label.TextLayout.IndexAt(new Vector2(point.X - rect.XMin, rect.YMax - point.Y));
    }

    private void Assign(string text, bool notify)
    {
        var before = Text;
        if (text == before)
            return;
        edited.Reset("");
        edited.Replace(Filter(text), CharacterLimit);
        Show();
        if (notify && Text != before)
            ValueChanged?.Invoke(Text);
    }

    private string Filter(string text)
    {
        text = text.ReplaceLineEndings("\n");

        // Drops a break at the end of copied text. Nobody would see the blank that would replace this break in a password.
        if (Kind != InputKind.Paragraphs)
            text = (text.EndsWith('\n') ? text[..^1] : text).Replace('\n', ' ');
        if (Kind != InputKind.Integer)
            return string.Concat(text.Replace('\t', ' ').Where(character => character == '\n' || !char.IsControl(character)));
        if (edited.End == 0 && Text.StartsWith('-'))
            return "";
        return (edited.Start == 0 && text.StartsWith('-') ? "-" : "") + string.Concat(text.Where(char.IsAsciiDigit));
    }

    // Moves the label, but never further than to the end of its text.
    private void ScrollTo(Vector2 position)
    {
        var bounds = Label!.TextLayout.Bounds;
        var size = Label.Node.Size;
        var least = Vector2.Min(new Vector2(size.X - bounds.XMax, bounds.YMin), Vector2.Zero);
        var most = Vector2.Max(new Vector2(-bounds.XMin, bounds.YMax - size.Y), Vector2.Zero);
        Label.Node.AnchoredPosition = Vector2.Clamp(position, least, most) * (Label.Wrap ? Vector2.UnitY : Vector2.UnitX);
    }
}
