#version 330

noperspective in vec2 uv;          // place in the picture, 0 to 1 from its top left corner
noperspective in vec4 color;       // multiplied in
noperspective in vec4 flash;       // mixed in, its share in alpha

uniform sampler2D picture;
uniform vec4 shading;   // the four numbers of the draw state

out vec4 result;

void main()
{
    vec4 base = texture(picture, uv) * color;
    result = vec4(mix(base.rgb, flash.rgb, flash.a), base.a);
}
