namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>The content of a tooltip. The code that opens the tooltip passes the data to show as a parameter.</summary>
public abstract class TooltipContentWithParamMediator : TooltipContentMediator
{
    protected object? Param { get; private set; }

    public sealed override void Init() { }

    public virtual void Init(object? param) => Param = param;

    internal virtual bool Takes(object? param) => false;

    internal static void RecordWrongParameter(Type given, TooltipContentMediator? content) => ErrorTracking.RecordException(
        "WrongTooltipParameterData",
        $"Failed to initialize Tooltip with data {given.Name}. "
        + $"Expected parameter for tooltip {content?.GetType().Name ?? "none"}");
}

/// <inheritdoc cref="TooltipContentWithParamMediator"/>
public abstract class TooltipContentWithParamMediator<T> : TooltipContentWithParamMediator
{
    protected new T Param => base.Param is T typed ? typed : default!;

    /// <summary>
    /// Shows the parameter. Null becomes the default value of <typeparamref name="T"/>. A parameter of another type is reported
    /// as an error, and the content stays empty.
    /// </summary>
    public sealed override void Init(object? param)
    {
        if (param is not (null or T))
        {
            RecordWrongParameter(param.GetType(), this);
            return;
        }

        base.Init(param);
        Init(Param);
    }

    public virtual void Init(T param) => base.Init(param);

    internal override bool Takes(object? param) => param is T;
}
