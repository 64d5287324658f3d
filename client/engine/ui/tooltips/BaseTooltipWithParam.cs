using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>A trigger that hands its content a parameter of any type.</summary>
public class BaseTooltipWithParam : BaseTooltip
{
    protected object? Data { get; private set; }

    /// <summary>For the next opening; an open tooltip keeps what it shows.</summary>
    public void SetParam(object? data) => Data = data;

    protected override void InitContent(TooltipContentMediator? content) =>
        (content as TooltipContentWithParamMediator)?.Init(Data);
}

/// <summary>A trigger whose content takes a <typeparamref name="T"/>.</summary>
public abstract class BaseTooltipWithParam<T> : BaseTooltipWithParam
{
    /// <param name="dialog">What it opens unless its template names another.</param>
    protected BaseTooltipWithParam(DialogBase? dialog = null) => Dialog = dialog;

    protected override bool HasContent => base.HasContent && Data is not null;

    /// <inheritdoc cref="BaseTooltipWithParam.SetParam"/>
    public void SetParam(T data) => base.SetParam(data);

    public void ShowTooltip(T data)
    {
        SetParam(data);
        ShowTooltip();
    }

    public void ShowTooltip(T data, Node? target)
    {
        SetCustomTarget(target);
        ShowTooltip(data);
    }

    public void ShowTooltipWithinBounds(T data, Node? target, Node? area)
    {
        SetBounds(area);
        ShowTooltip(data, target);
    }

    protected override void InitContent(TooltipContentMediator? content)
    {
        if (content is TooltipContentWithParamMediator<T> typed)
            typed.Init(Data);
        else
            TooltipContentWithParamMediator.RecordWrongParameter(typeof(T), content);
    }
}
