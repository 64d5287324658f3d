using System.Globalization;

namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>
/// How a number field treats typed numbers: it allows no typing, takes any number, or makes it a multiple of the step.
/// </summary>
public enum FreeTextBehavior
{
    Prevent,
    Allow,
    Round,
    Floor,
    Ceil,
}

/// <summary>A number between two bounds, typed or stepped with buttons.</summary>
public sealed class IntegerNumberInputView : Component
{
    [Wired] private readonly InputField inputField = null!;
    [Wired] private readonly Button? plusButton, minusButton, maxButton;
    [Wired] private readonly FreeTextBehavior freeTextBehavior = FreeTextBehavior.Allow;

    private int currentValue;
    private bool isAwake;

    /// <summary>Raised after every change of <see cref="CurrentValue"/>, by the user or by code.</summary>
    public event Action<IntegerNumberInputView>? ValueChanged;

    /// <summary>Kept between the bounds from waking on; before that, bounds and value may be set in any order.</summary>
    public int CurrentValue { get => currentValue; set => SetValue(value); }

    public int MinimumValue { get; set => Change(ref field, value); }

    public int MaximumValue { get; set => Change(ref field, value); }

    /// <summary>What the max button sets, if not the maximum.</summary>
    public int? OverrideMaxButtonAmount { get; set => Change(ref field, value); }

    /// <summary>Plus and minus go to the next multiple of this.</summary>
    public int IncrementValue { get; set => field = Math.Max(value, 1); } = 1;

    private int MaxAmount => OverrideMaxButtonAmount ?? MaximumValue;

    public void Select() => inputField.Select();

    protected override void OnWake()
    {
        isAwake = true;
        minusButton?.Clicked += () => SetValue((Math.Ceiling((double)currentValue / IncrementValue) - 1) * IncrementValue);
        plusButton?.Clicked += () => SetValue((Math.Floor((double)currentValue / IncrementValue) + 1) * IncrementValue);
        maxButton?.Clicked += () => SetValue(MaxAmount);
        inputField.EditEnded += text => SetValue(Read(text));
        inputField.Interactable = freeTextBehavior != FreeTextBehavior.Prevent;
        SetValue(currentValue);
    }

    // Sets the buttons' look again, because their own components wake after this one and reset it.
    protected override void OnStart() => SetValue(currentValue);

    private static void Enable(Button? button, bool enabled)
    {
        button?.Interactable = enabled;
        button?.Node.Get<DesaturateShaderGroup>()?.Desaturate(!enabled);
    }

    private double Read(string text) =>
        !double.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var typed) || double.IsNaN(typed)
            ? Math.Max(MinimumValue, 0)
            : freeTextBehavior switch
            {
                FreeTextBehavior.Round => typed.RoundToNextMultipleOf(IncrementValue),
                FreeTextBehavior.Floor => typed.FloorToNextMultipleOf(IncrementValue),
                FreeTextBehavior.Ceil => typed.CeilToNextMultipleOf(IncrementValue),
                _ => typed,
            };

    private void Change<T>(ref T field, T value)
    {
        field = value;
        SetValue(currentValue);
    }

    // Takes a double, which holds every int exactly and numbers beyond their range as well.
    private void SetValue(double wanted)
    {
        if (!isAwake)
        {
            currentValue = (int)wanted;
            return;
        }

        var before = currentValue;
        currentValue = (int)(wanted < MinimumValue ? MinimumValue : Math.Min(wanted, MaximumValue));
        inputField.Text = currentValue.ToString(CultureInfo.InvariantCulture);
        Enable(minusButton, currentValue != MinimumValue);
        Enable(plusButton, currentValue != MaximumValue);
        maxButton?.Node.SetActive(currentValue < MaxAmount);
        if (currentValue != before)
            ValueChanged?.Invoke(this);
    }
}
