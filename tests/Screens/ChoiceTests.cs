using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Screens.Tests;

/// <summary>Where several things stand side by side, the one that was pressed is taken.</summary>
public sealed class ChoiceTests : PlayedGame
{
    BagManager Bag => Get<BagManager>();
    AssetsManager Tables => Get<AssetsManager>();

    public ChoiceTests() => HoldBattle();

    [Fact]
    public void The_bag_tells_about_the_thing_that_was_pressed()
    {
        Get<ProfitManager>().StoneProperty.Value = Get<ProfitManager>().DustProperty.Value = new BigNum(5);
        Bag.CopyBalances();
        var page = Open<RolePanel>(Get<RoleExecutor>(), RolePanleType.Bag).SubRoleBagPanle;
        page.Kinds.All[1].Button.onClick.Invoke();
        var thing = page.ipagelist_Bag.GetItemByIndex(1)!.Need<BagCell>();
        thing.Button.onClick.Invoke();
        Assert.Same(thing.Cell.Icon.Sprite, page.Thing.Icon.Sprite);
    }

    [Fact]
    public void Another_turret_is_configured_on_its_own_page()
    {
        const int Other = 102;
        Get<FortManager>().UnLockFort(Other);
        Open<UserDetailPanel>(Get<UserDetailExecutor>()).changeBtn.onClick.Invoke();
        Play(0.5f);
        var choice = (BatterySelectionPanel)Get<BatterySelectionExecutor>().GetPanel()!;
        choice.pageList.GetItemByIndex(1)!.Need<TurretCell>().Button.onClick.Invoke();
        choice.SelectionBtn.onClick.Invoke();
        Assert.Equal(Other, Get<FortManager>().fortSaveData.fortID);
    }

    [Fact]
    public void The_piece_of_gear_that_was_pressed_is_chosen()
    {
        string hero = Get<SceneManager>().SceneSaveData.RoleUnlock[0];
        var page = Open<RoleDetailPanel>(Get<RoleDetailExecutor>(), hero, RoleDetailExecutor.Gear).SubRoleDetailEqPanel;
        foreach (var slot in EquipPlan.Pieces)
        {
            page.Slots[(int)slot].Button.onClick.Invoke();
            Assert.True(page.Slots[(int)slot].Halo.Active, $"{slot}");
        }
    }

    [Fact]
    public void A_gift_of_choice_becomes_fragments_of_the_chosen_hero()
    {
        int gift = Tables.ItemPair.Keys.First(id => BagManager.IsChoice(Bag.GetBagItem(id)));
        Bag.SetBagData(gift, 1);
        int wanted = Bag.ContentOf(Bag.GetBagItem(gift)).Items[1];
        var panel = Open<RoleExchangePanel>(Get<RoleExchangeExecutor>(), Bag.GetBagItem(gift));
        panel.pageList.GetItemByIndex(1)!.Need<BagCell>().Button.onClick.Invoke();
        panel.shopBtn.onClick.Invoke();
        Assert.True(Bag.GetBagItem(wanted).number > 0);
    }

    [Fact]
    public void Wildcards_become_as_many_fragments_as_were_chosen()
    {
        const string Hero = "6600003";
        const int Wildcards = (int)EDropItemType.AllOrangeFragment;
        Bag.SetBagData(Wildcards, 9);
        var panel = Open<RoleTipsPanel>(Get<RoleTipsExecutor>(), Hero);
        panel.picker.allBtn.onClick.Invoke();
        panel.picker.jianBtn.onClick.Invoke();
        int before = Get<RoleDataManager>().GetRoleData(Hero).fragment;
        panel.duihuanBut.onClick.Invoke();
        int gain = Get<RoleDataManager>().GetRoleData(Hero).fragment - before;
        Assert.Equal((8, 1), (gain, Bag.GetBagItem(Wildcards).number));
    }

    [Fact]
    public void Each_gift_of_the_album_is_claimed_by_itself()
    {
        var gifts = Tables.CodexRewardList;
        Bag.AllIntegralChange(gifts[2].Points);
        var panel = Open<SealRewardPanel>(Get<SealRewardExecutor>());
        panel.pageList.GetItemByIndex(gifts.Count - 2)!.Need<SealRewardItem>().btn.onClick.Invoke();
        Assert.Equal([gifts[1].Id], Bag.bagSaveData.IntegralIDs);
    }

    [Fact]
    public void Each_offer_over_the_battle_opens_its_own_window()
    {
        Play(0.5f);
        var store = Get<StoreManager>();
        var offers = Tables.PromotionConfigPair.Values
            .DistinctBy(offer => store.PriceOf(offer.goodsId)).Take(2).ToArray();
        foreach (var offer in offers)
        {
            store.AddPromotion(offer, save: false);
            Get<PromotionExecutor>().Hide(destroy: true, hard: true);
        }
        var buttons = ((ScenePanel)Get<SceneExecutor>().GetPanel()!).offers.Buttons;
        foreach (var (offer, button) in offers.Zip(buttons))
        {
            button.Button.onClick.Invoke();
            Play(0.1f);
            var panel = (PromotionPanel)Get<PromotionExecutor>().GetPanel()!;
            Assert.Equal(store.PriceOf(offer.goodsId), panel.price.Text.Text);
            Get<PromotionExecutor>().Hide(destroy: true, hard: true);
        }
    }

    T Open<T>(UIExecutor executor, params object?[] args) where T : UIPanel
    {
        executor.Show(args);
        Play(0.5f);
        return (T)executor.GetPanel()!;
    }
}
