namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>
/// Darkens every second row. A <see cref="RecyclerScrollview"/> tells it its index; elsewhere its sibling index counts.
/// </summary>
public sealed class AlternatingRow : Component
{
    [Wired] private readonly Image background = null!;
    [Wired] private readonly Color evenColor, oddColor;

    private bool wasTold;

    public void SetIndex(int index)
    {
        background.Color = index % 2 == 0 ? evenColor : oddColor;
        wasTold = true;
    }

    protected override void OnStart()
    {
        if (!wasTold)
            SetIndex(Node.SiblingIndex);
    }
}
