using Brast;
using Host;

namespace Marrowfel.UI;

/// <summary>Where goods fly to: the counter that counts them, or the tab where they are used.</summary>
static class LandingPlaces
{
    /// <summary>Null while there is no such place on the screen.</summary>
    public static Node? Of(ILifeScope scope, EGoodsType goods)
    {
        var guide = scope.Need<GuideExecutor>();
        object? place = goods switch
        {
            EGoodsType.Coin or EGoodsType.Diamond or EGoodsType.Dust => scope.Need<ResourceExecutor>().IconOf(goods),
            EGoodsType.Ap => scope.Need<CasinoExecutor>().InvokeReturn(CasinoExecutor.Msg_GetApBg, []),
            EGoodsType.Stone => guide.InvokeReturn(GuideExecutor.Msg_GetfightBtnRet, []),
            EGoodsType.Box => guide.InvokeReturn(GuideExecutor.Msg_GetShop, []),
            _ => guide.InvokeReturn(GuideExecutor.Msg_GetRoleBtnRect, []),
        };
        return place as Node;
    }
}
