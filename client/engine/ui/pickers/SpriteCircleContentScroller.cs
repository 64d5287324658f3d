namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>
/// Lets the player choose a value with two buttons. Each value is shown as a picture. After the last value, the first one
/// follows.
/// </summary>
public abstract class SpriteCircleContentScroller<TValueType> : Component
{
    [Wired] private readonly Button nextButton = null!, previousButton = null!;
    [Wired] private readonly Image image = null!;

    private TValueType[] allValues = [];
    private int currentIndex;
    private Action? changeListener;

    /// <summary>Sets the only listener, which is called each time a value is shown.</summary>
    public void SetOnChangeListener(Action? listener) => changeListener = listener;

    public void SetValues(IEnumerable<TValueType> values)
    {
        allValues = [.. values];
        Show(0);
    }

    /// <summary>Shows a value. If the value is unknown, shows the first one.</summary>
    public void SetValue(TValueType value) => Show(Math.Max(Array.LastIndexOf(allValues, value), 0));

    public TValueType? GetValue() => allValues.ElementAtOrDefault(currentIndex);

    protected abstract Sprite? GetSpriteForValue(TValueType value);

    protected override void OnStart()
    {
        nextButton.Clicked += () => Show(currentIndex + 1);
        previousButton.Clicked += () => Show(currentIndex - 1);
    }

    private void Show(int index)
    {
        if (allValues.Length == 0)
            return;
        currentIndex = (index + allValues.Length) % allValues.Length;
        image.Sprite = GetSpriteForValue(allValues[currentIndex]);
        changeListener?.Invoke();
    }
}
