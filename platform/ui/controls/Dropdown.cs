namespace Tessary.Platform.Ui.Controls;

/// <summary>A control that opens a list of options and shows the chosen one.</summary>
public class Dropdown : Selectable, IPointerClickHandler
{
    private const int ListOrder = 30_000;

    private int value;
    private Node? popup;

    /// <summary>Raised when <see cref="Value"/> has changed, by the user or by code.</summary>
    public event Action<int>? ValueChanged;

    /// <summary>The label that shows the chosen option.</summary>
    [Wired]
    public Text? Caption { get; set; }

    /// <summary>
    /// The template of the open list: an inactive node at the place where the list appears. Its first toggle is the template of
    /// an item and stays inactive. Each option gets a copy of this toggle, with the option's text on the copy's first label.
    /// </summary>
    [Wired]
    public Node List { get; set; } = null!;

    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            // Setting the same options again does not close an open list.
            if (value.SequenceEqual(field))
                return;
            field = value;
            Hide();
            ShowCaption();
        }
    } = [];

    /// <summary>
    /// A picture for each option. An item shows its picture on the child node "picture", which is hidden if the option has none.
    /// </summary>
    public IReadOnlyList<Sprite?> Pictures { get; set; } = [];

    /// <summary>The index of the chosen option.</summary>
    public int Value
    {
        get => Math.Clamp(value, 0, Math.Max(Options.Count - 1, 0));
        set
        {
            var before = Value;
            SetWithoutNotify(value);
            if (Value != before)
                ValueChanged?.Invoke(Value);
        }
    }

    public bool IsOpen => popup is not null;

    public void SetWithoutNotify(int index)
    {
        value = index;
        ShowCaption();
    }

    /// <summary>
    /// Opens the list in front of everything else. The list closes when the user chooses an option, presses Escape or clicks
    /// outside it.
    /// </summary>
    public void Show()
    {
        Select();
        if (IsOpen || !IsSelected)
            return;
        popup = new Node("popup", List.Parent);
        popup.Add(new Canvas { SortingOrder = ListOrder });
        var blocker = new Node("blocker", popup);
        blocker.Add(new TouchArea { RaycastMargin = new Edges(1e5f, 1e5f, 1e5f, 1e5f) });
        blocker.Add<Button>().Clicked += Hide;
        var list = Template.Of(List).Instantiate(popup);
        var pattern = list.GetInChildren<Toggle>(includeInactive: true)!.Node;
        pattern.SetActive(false);
        var items = Options.Select((_, index) => AddItem(pattern, index)).ToList();
        list.SetActive(true);
        Layout.RebuildNow(list);
        if (list.GetInChildren<ScrollView>() is { } scroller && items.Count > 0)
        {
            list.SetSize(Axis.Vertical, list.Size.Y - Math.Max(scroller.Viewport.Size.Y - scroller.Content.Size.Y, 0));
            scroller.Reveal(items[Value]);
        }

        if (list.WorldRect.YMin < 0)
            list.Position += new Vector2(
                0, Node.WorldRect.YMax + Node.WorldRect.YMin - list.WorldRect.YMax - list.WorldRect.YMin);
    }

    public void Hide()
    {
        var open = popup;
        popup = null;
        open?.SetActive(false);
        open?.Destroy();
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (popup is null || pointer.Hit?.IsInside(popup) != true)
            Show();
    }

    protected internal override void OnDeselect() => Hide();

    protected internal override void OnKeys(InputState input)
    {
        if (!IsOpen || !input.BackPressed)
            return;
        input.Consume(Key.Escape);
        Hide();
    }

    protected override void OnWake()
    {
        List?.SetActive(false);
        ShowCaption();
    }

    private Node AddItem(Node pattern, int index)
    {
        var item = Template.Of(pattern).Instantiate(pattern.Parent);
        item.GetInChildren<Text>(includeInactive: true)?.Text = Options[index];
        if (item.Children.FirstOrDefault(child => child.Name == "picture")?.Get<Image>() is { } image)
        {
            image.Sprite = Pictures.ElementAtOrDefault(index);
            image.Node.SetActive(image.Sprite is not null);
        }

        var toggle = item.Require<Toggle>();
        toggle.IsOn = index == Value;
        toggle.ValueChanged += _ =>
        {
            Hide();
            Value = index;
        };
        item.SetActive(true);
        return item;
    }

    private void ShowCaption()
    {
        if (Options.Count > 0)
            Caption?.Text = Options[Value];
    }
}
