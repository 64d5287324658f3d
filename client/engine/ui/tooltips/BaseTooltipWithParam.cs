using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>Opens a tooltip and passes a parameter of any type to its content.</summary>
public class BaseTooltipWithParam : BaseTooltip
{
    protected object? Data { get; private set; }

    /// <summary>Sets the parameter for the next opening. A tooltip that is already open does not change.</summary>
    public void SetParam(object? data) => Data = data;

    protected override void InitContent(TooltipContentMediator? content) =>
        (content as TooltipContentWithParamMediator)?.Init(Data);
}

/// <summary>Opens a tooltip and passes a <typeparamref name="T"/> to its content.</summary>
public abstract class BaseTooltipWithParam<T> : BaseTooltipWithParam
{
    /// <param name="dialog">The tooltip to open, unless the template names another one.</param>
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
