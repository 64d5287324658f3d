namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>Steps through values that are shown as pictures, round and round.</summary>
public abstract class SpriteCircleContentScroller<TValueType> : Component
{
    [Wired] private readonly Button nextButton = null!, previousButton = null!;
    [Wired] private readonly Image image = null!;

    private TValueType[] allValues = [];
    private int currentIndex;
    private Action? changeListener;

    /// <summary>The one listener; it is called whenever a value is shown.</summary>
    public void SetOnChangeListener(Action? listener) => changeListener = listener;

    public void SetValues(IEnumerable<TValueType> values)
    {
        allValues = [.. values];
        Show(0);
    }

    /// <summary>An unknown value shows the first.</summary>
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
