using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A row of the championship ranking.</summary>
public sealed partial class ChanpionRankItem : Component
{
    public void SetInfo(ChampsRankData row, int place) { }
}
