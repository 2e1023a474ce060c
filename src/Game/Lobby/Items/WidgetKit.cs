namespace Vitrail.Lobby;

/// <summary>Pieces that bring a view of their own. A screen takes that view with <c>[Child]</c> under the piece's name.</summary>
public static class WidgetKit
{
    extension(Kit)
    {
        /// <summary>A reward or price; see <see cref="ItemView"/>.</summary>
        public static SceneObject Item(string name, int size = Look.CellSize) => ItemViewTemplate.Make(name, size);

        /// <summary>A row for a <c>List&lt;ItemView&gt;</c>; see <see cref="ItemViewRows"/>.</summary>
        public static SceneObject Items(string name, int count, int size = Look.CellSize) =>
            Kit.Row(name, Enumerable.Range(0, count).Select(i => Kit.Item($"{name}_{i}", size).Hidden())).Gap(8);

        /// <summary>The root of an <see cref="AbsBubblePopup{TParameter}"/>.</summary>
        public static SceneObject Tooltip(string name, params IEnumerable<SceneObject> children)
        {
            var bubble = Kit.Bubble("bubble", children);
            bubble.Get<PressArea>()!.Enabled = false;
            return new SceneObject(name, new Panel()).With(Kit.Mask("btn_mask", 0.4f).FadeIn(), bubble);
        }

        /// <summary>An action above its price in items or materials; see <see cref="ButtonWithPrice"/>.</summary>
        public static SceneObject CostButton(string name, string text, Tone tone = Tone.Green, int width = 0) =>
            Kit.PriceButton(name, text, "ruby-dust", tone: tone, width: width).With(new ButtonWithPrice());

        /// <summary>An action above its price in stamina; the <see cref="CostStaminaView"/> is named <paramref name="costName"/>.</summary>
        public static SceneObject StaminaButton(string name, string text, Tone tone, string costName, int width = 196)
        {
            var button = Kit.PriceButton(name, text, "lantern", tone: tone, width: width, priceLabel: "lb_cost");
            button.FindChild("price")!.With(new CostStaminaView()).Name = costName;
            return button;
        }

        /// <summary>The price of an offer: a currency, money, a video or nothing; see <see cref="ButtonWithPrice2"/>.</summary>
        public static SceneObject OfferButton(string name, Tone tone = Tone.Green, string icon = "sapphire")
        {
            var button = Kit.PriceButton(name, "", icon, tone: tone, height: 56);
            Look.ApplyStyle(button.FindNearest("lb_price")!.Get<Label>()!, TextLook.Button);
            return button.With(SaleTag().Dock(Pivot.Top, 0, -13).Hidden()).With(new ButtonWithPrice2());
        }

        /// <summary>An action for a video; see <see cref="VideoSign"/>.</summary>
        public static SceneObject VideoButton(string name, string text = "", int width = 0, int height = 64)
        {
            var button = Kit.PriceButton(
                name,
                text,
                "video",
                "WATCH",
                Tone.Blue,
                width,
                height,
                priceLabel: "lb_video",
                priceIcon: "sp_video"
            );
            if (text == "")
                Look.ApplyStyle(button.FindNearest("lb_video")!.Get<Label>()!, TextLook.Button);
            return button.With(new VideoSign());
        }

        /// <summary>
        /// A number between minus and plus; see <see cref="CurrencyModifierContainer"/>. The slider has a line of its own, because it
        /// takes left and right from the focus.
        /// </summary>
        public static SceneObject AmountPicker(string name) =>
            Kit.Column(
                    name,
                    Kit.Row(
                        Kit.IconButton("btn_minus", "minus"),
                        Kit.Text("lb_currentValue", "0", TextLook.Title).Width(110),
                        Kit.IconButton("btn_plus", "plus")
                    ),
                    Kit.Slider("scrollBar", 360)
                )
                .Gap(2)
                .With(new CurrencyModifierContainer());

        /// <summary>The live top bar of a page, named "resourceBar"; see <see cref="UserResourcesView"/>.</summary>
        /// <param name="title">Stands beside the back button. Null shows the hero instead, as in the lobby.</param>
        public static SceneObject ResourceBar(string? title = null) => UserResourcesViewTemplate.Make("resourceBar", title);
    }

    private static SceneObject SaleTag() =>
        Kit.Container(
                "widget_fake",
                new PlateForm(Look.Night),
                new RowFlow(),
                [StruckOut("lb_fakePrice"), Kit.Text("lb_sale", TextLook.Growth)]
            )
            .Gap(8)
            .Padding(14, 2);

    private static SceneObject StruckOut(string name)
    {
        var line = new Shape(new PlainForm(Look.Shortage, 0), 2, 1);
        line.Anchors.Left.Set(0, -2);
        line.Anchors.Right.Set(1, 2);
        return Kit.Text(name).With(new SceneObject("line", line));
    }
}
